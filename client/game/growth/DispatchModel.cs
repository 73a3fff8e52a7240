namespace Tessaroon.Client;

/// <summary>The errands on which heroes can be sent.</summary>
public sealed class DispatchModel : Singleton<DispatchModel>, ISessionState
{
    public List<DispatchTask> TaskList { get; } = [];

    public UIModelData UIModel { get; } = new();

    [Placeholder] public bool IsUseInOtherTask(long heroId) => false;

    [Placeholder] public int GetShowTaskCount() => 0;

    public void OnSessionEnded() => TaskList.Clear();

    /// <summary>The errand that is being filled.</summary>
    public sealed class UIModelData
    {
        [Placeholder] public bool HasSameHeroDisplay(HeroData hero) => false;
    }
}
