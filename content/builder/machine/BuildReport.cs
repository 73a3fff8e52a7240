namespace Tessaroon.Builder;

/// <summary>The names of the jobs that a build had to do, and one line for each thing that went wrong.</summary>
public sealed record BuildReport(IReadOnlyList<string> Done, IReadOnlyList<string> Failures);
