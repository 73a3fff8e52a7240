namespace Tessaroon.Client;

/// <summary>The errands on which heroes can be sent.</summary>
public sealed class DispatchModel : Singleton<DispatchModel>
{
    public List<DispatchTask> TaskList { get; } = [];

    [Placeholder] public int GetShowTaskCount() => 0;
}
