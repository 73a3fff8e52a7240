namespace Tessaroon.Client;

/// <summary>Flies copies of a reward from one point to another, one after the other.</summary>
public sealed class CommonFlyManager : Singleton<CommonFlyManager>
{
    private readonly List<SceneObject> flyItemList = [];

    internal Stack<SceneObject> Landed { get; } = [];

    /// <param name="totalCallback">Runs when the last copy lands.</param>
    [Uncalled]
    public void Play(Vector2 startPos, Vector2 endPos, int type, int id, long num, int showCount, Action? totalCallback)
    {
        for (var index = 1; index <= showCount; index++)
        {
            var item = CommonFlyItem.Get();
            flyItemList.Add(item);
            item.GetOrAdd<CommonFlyItem>().SetData(startPos, endPos, type, id, num, index, index == showCount ? totalCallback : null);
        }
    }

    public void Remove(SceneObject obj)
    {
        if (flyItemList.Remove(obj)) CommonFlyItem.Pool(obj);
    }

    /// <summary>Ends all flights without their callbacks.</summary>
    [Uncalled]
    public new void Clear()
    {
        while (flyItemList.Count > 0) Remove(flyItemList[^1]);
    }
}
