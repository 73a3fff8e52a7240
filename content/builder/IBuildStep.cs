namespace Tessaroon.Builder;

/// <summary>One kind of content. Every class in this project that implements it is found and run.</summary>
public interface IBuildStep
{
    /// <summary>Asked in every build, so it only lists; the work belongs in the jobs.</summary>
    /// <param name="sources">The folder "content".</param>
    IEnumerable<Job> Jobs(string sources);
}
