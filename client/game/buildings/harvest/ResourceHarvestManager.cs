using Tessaroon.Config;

namespace Tessaroon.Client;

/// <summary>Knows the counters on the screen and sends bursts of goods flying to them.</summary>
public sealed partial class ResourceHarvestManager : Singleton<ResourceHarvestManager>, ISessionState
{
    private const string FoodIcon = "Image_FoodIcon", IronIcon = "Image_MineralIcon";

    private readonly Dictionary<eHarvestTarget, Transform?> resTargetTfDic = [];
    private readonly List<SceneObject> resEffList = [];
    private Vector2 endPos;

    internal Stack<SceneObject> ItemPool { get; } = [];

    public void SetMainUITarget(SceneObject food, SceneObject iron, SceneObject people)
    {
        SetResourceTarget(eHarvestTarget.MainFood, food, eHarvestTarget.MainIron, iron);
        SetResourceTarget(eHarvestTarget.MainPeople, people.Find("Image_RecruitIcon"));
    }

    public void SetResourceTarget(eHarvestTarget foodType, SceneObject food, eHarvestTarget ironType, SceneObject iron)
    {
        SetResourceTarget(foodType, food.Find(FoodIcon));
        SetResourceTarget(ironType, iron.Find(IronIcon));
    }

    /// <summary>If the object has a <see cref="UTweenScale"/>, each landing plays it, with a sound.</summary>
    public void SetResourceTarget(eHarvestTarget type, SceneObject? obj) => resTargetTfDic[type] = obj?.Transform;

    public void SetWatchtowerTarget(SceneObject food, SceneObject iron) =>
        SetResourceTarget(eHarvestTarget.WatchtowerFood, food, eHarvestTarget.WatchtowerIron, iron);

    public void SetTarotTarget(SceneObject food, SceneObject iron) =>
        SetResourceTarget(eHarvestTarget.TarotFood, food, eHarvestTarget.TarotIron, iron);

    public void SetGemTarget(SceneObject? gem)
    {
        if (!gem.IsAlive) return;
        foreach (var type in (eHarvestTarget[])[eHarvestTarget.MainGem, eHarvestTarget.MainTicket, eHarvestTarget.MainTalentItem])
            SetResourceTarget(type, gem.Find("Image_Gem"));
    }

    /// <summary>Each icon reports its share of the amount as it lands; the last one carries the remainder.</summary>
    /// <param name="offset">From the start, in world units.</param>
    /// <param name="iconRes">The picture of an experience item. Other targets have their own.</param>
    public void Play(
        eHarvestTarget targetType, long allAmount, Transform? startTf, Vector2 offset, int showCount,
        Action? totalCallback = null, string? iconRes = null)
    {
        for (var index = 1; index <= showCount; index++)
        {
            var isLast = index == showCount;
            var amount = allAmount / showCount + (isLast ? allAmount % showCount : 0);
            Take().SetData(targetType, amount, startTf, offset, index, showCount, isLast ? totalCallback : null, iconRes);
        }
    }

    /// <summary>A burst between two points of the world, which reports no amounts.</summary>
    public void Play(
        Vector2 startPos, Vector2 endPos, IconType iconType, string iconName, int showCount,
        Action? callback = null, Action? totalCallback = null)
    {
        for (var index = 1; index <= showCount; index++)
            Take().SetData(startPos, endPos, iconType, iconName, index, callback, index == showCount ? totalCallback : null);
    }

    public void PlayExpItem(eHarvestTarget targetType, IEnumerable<DBonus> bonus, int showMaxCount, string? iconRes = null)
    {
        if (TargetOf(targetType) is { } counter) endPos = counter.WorldPosition;
        foreach (var (index, reward) in bonus.Take(showMaxCount).Index())
        {
            if (ConfContractExp.Get(reward.amountType) is not { } row) continue;
            Take().SetData(default, endPos, IconType.Item, row.icon, index, null, null);
        }
    }

    /// <summary>A counter waits for its icons before it shows the new amount.</summary>
    public bool IsFlyingTo(eHarvestTarget type)
    {
        foreach (var icon in resEffList)
            if (icon.IsAlive && icon.ActiveInHierarchy && icon.Get<ResourceHarvestItem>()?.Goal == type) return true;
        return false;
    }

    public void RemoveEffect(SceneObject obj)
    {
        if (resEffList.Remove(obj) && obj.IsAlive) ResourceHarvestItem.Pool(obj);
    }

    /// <summary>Takes all icons out of the air. They report nothing, and their callbacks do not run.</summary>
    public new void Clear()
    {
        while (resEffList is [.., var icon]) RemoveEffect(icon);
    }

    public void OnSessionEnded() => Clear();

    internal Transform? TargetOf(eHarvestTarget type) => resTargetTfDic.GetValueOrDefault(type) is { IsAlive: true } target ? target : null;

    private ResourceHarvestItem Take()
    {
        var icon = ResourceHarvestItem.Get();
        resEffList.Add(icon);
        return icon.GetOrAdd<ResourceHarvestItem>();
    }
}
