namespace Tessaroon.Client;

/// <summary>The run through the tower. The game has no tower, so only a patch or a scene collects blessings.</summary>
public sealed class BabylonTowerModel : Singleton<BabylonTowerModel>, ISessionState
{
    private readonly List<int> blessings = [];

    /// <summary>Skill ids, in the order in which they are listed.</summary>
    public List<int> GetBlessList() => blessings;

    public void OnSessionEnded() => blessings.Clear();
}
