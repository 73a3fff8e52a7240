/*
 * Keeps one GfxPlayer for each running effect and gives its id to the caller. The shorter PlayGfx
 * overloads end in the longest one, which starts the player's loading and lists it. StopGfx only
 * begins the end: the player stays listed until its own OnLateUpdate returns true. ClearAll drops
 * the players at once, without fading.
 */
namespace Tessaroon.Client;

/// <summary>Plays effects by name, for a time or until they are stopped. Its user calls <see cref="OnLateUpdate"/> every frame.</summary>
public sealed class GfxManager : Singleton<GfxManager>
{
    private readonly List<GfxPlayer> players = [];
    private int nextGFXID = 1;

    /// <param name="duration">0 or less plays until <see cref="StopGfx"/>.</param>
    public int PlayGfx(string fileName, AssetType assetType, Transform? bindTo, int sibling, float duration) =>
        PlayGfx(fileName, assetType, bindTo, sibling, Vector2.Zero, 0, duration, 1);

    public int PlayGfx(string fileName, AssetType assetType, Vector2 position, float rotation, float duration, float scale) =>
        PlayGfx(fileName, assetType, null, 0, position, rotation, duration, scale);

    public int PlayGfx(
        string fileName, AssetType assetType, Transform? bindTo, int sibling, Vector2 offset, float rotation, float duration, float scale)
    {
        var player = new GfxPlayer();
        player.Init(nextGFXID++, fileName, assetType, bindTo, offset, rotation, sibling, duration, scale);
        players.Add(player);
        return player.Id;
    }

    public void StopGfx(int id) => Find(id)?.Stop();

    /// <summary>
    /// False for an id that is unknown, over or already fading.
    /// </summary>
    public bool isActive(int id) => Find(id) is { isFadeoutting: false };

    public void OnLateUpdate(float deltaTime)
    {
        // Runs backwards, so that removing a player does not shift one that is still to be
        // visited.
        for (var i = players.Count - 1; i >= 0; i--)
            if (players[i].OnLateUpdate(deltaTime)) players.RemoveAt(i);
    }

    public void ClearAll()
    {
        foreach (var player in players) player.reset();
        players.Clear();
    }

    private GfxPlayer? Find(int id) => players.Find(player => player.Id == id);
}
