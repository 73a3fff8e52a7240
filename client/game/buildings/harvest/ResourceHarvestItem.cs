namespace Tessaroon.Client;

/// <summary>One icon of a burst. It waits for its turn, flies a curve to its counter and goes back to the pool.</summary>
public sealed class ResourceHarvestItem : Component
{
    private const int Steps = 30;
    private const float StepSeconds = 0.02f, CounterGap = 0.08f, PointGap = 0.1f;

    /// <summary>It pops out of its source and ends as small as the counter's own icon.</summary>
    private static readonly Curve Size = Curve.Parse("0: 0.5, 0.25: 1.25 OutSine, 1: 0.8 InSine");

    [Child("Icon")] private readonly Image iconImage = null!;

    private Transform? startTf, target;
    private Vector2 startOffset, startPos, endPos, bezierOffset;
    private float delayTime;
    private int bezierIndex;
    private (eHarvestType Type, long Amount, bool IsLast) report;
    private Action? callback, totalCallback;

    /// <summary>Both ends follow their objects, and stay where they last were when those are gone.</summary>
    public Vector2 StartPos => startTf.IsAlive ? startPos = startTf.WorldPosition + startOffset : startPos;

    public Vector2 EndPos => target.IsAlive ? endPos = target.WorldPosition : endPos;

    /// <summary>None for a flight between two points.</summary>
    internal eHarvestTarget? Goal { get; private set; }

    public static SceneObject Get()
    {
        while (ResourceHarvestManager.Instance.ItemPool.TryPop(out var idle))
        {
            if (!idle.IsAlive) continue;
            idle.Active = true;
            return idle;
        }

        var template = AssetManager.Instance.LoadOneAssetItem<SceneObject>(GameUINames.ResourceHarvestItem, AssetType.GameUI)
            ?? throw new InvalidOperationException($"The template {GameUINames.ResourceHarvestItem} is missing");

        // Before the city was ever opened there is no such container, yet a window may have rewards to send.
        var container = LayerManager.GetLayerContainer(LayerType.ScreenLayer).SceneObject.Find("ScreenContainer/ResourceHarveContainer");
        return template.Copy(container?.Transform ?? LayerManager.GetLayerContainer(LayerType.EffectLayer));
    }

    public static void Pool(SceneObject obj)
    {
        obj.Active = false;
        ResourceHarvestManager.Instance.ItemPool.Push(obj);
    }

    public static Vector2 GetBezier2Pos(Vector2 p0, Vector2 p1, Vector2 p2, float t) =>
        (1 - t) * (1 - t) * p0 + 2 * t * (1 - t) * p1 + t * t * p2;

    public void SetData(
        eHarvestTarget targetType, long amount, Transform? startTf, Vector2 startOffset, int index, int showCount,
        Action? totalCallback, string? iconRes)
    {
        this.startTf = startTf;
        this.startOffset = startOffset;
        startPos = default;
        endPos = default;
        callback = null;
        this.totalCallback = totalCallback;
        report = (default, amount, index == showCount);
        SetResData(targetType, iconRes);
        WaitFor(index * CounterGap);
    }

    public void SetData(
        Vector2 startPos, Vector2 endPos, IconType iconType, string iconName, int index, Action? callback, Action? totalCallback)
    {
        startTf = null;
        target = null;
        this.startPos = startPos;
        this.endPos = endPos;
        this.callback = callback;
        this.totalCallback = totalCallback;
        report = default;
        Goal = null;
        iconImage.Sprite = GameIcon.Of(iconType, iconName);
        WaitFor(index * PointGap);
    }

    public void SetResData(eHarvestTarget targetType, string? iconRes)
    {
        (report.Type, var set, var name) = targetType switch
        {
            eHarvestTarget.MainGem => (eHarvestType.Gem, IconType.Token, "icon_resource_gem"),
            eHarvestTarget.MainIron or eHarvestTarget.WatchtowerIron or eHarvestTarget.TarotIron =>
                (eHarvestType.Iron, IconType.Token, "icon_resource_iron"),
            eHarvestTarget.MainPeople => (eHarvestType.People, IconType.Token, "icon_resource_human"),
            eHarvestTarget.MainTicket => (eHarvestType.None, IconType.Item, "icon_item_5005"),
            eHarvestTarget.MainTalentItem => (eHarvestType.None, IconType.Talent, "icon_talent_fighter"),
            eHarvestTarget.MineToken => (eHarvestType.MineToken, IconType.Token, "Ui_mine_war_frame_024"),
            eHarvestTarget.Gasonline => (eHarvestType.People, IconType.Token, "icon_token_gas"),
            eHarvestTarget.ExpItem => (eHarvestType.ExpItem, IconType.Item, iconRes),
            _ => (eHarvestType.Food, IconType.Token, "icon_resource_food"),
        };
        iconImage.Sprite = GameIcon.Of(set, name);
        Goal = targetType;
        target = ResourceHarvestManager.Instance.TargetOf(targetType);
    }

    public void Clear()
    {
        startTf = null;
        target = null;
        callback = null;
        totalCallback = null;
        ResourceHarvestManager.Instance.RemoveEffect(SceneObject);
    }

    protected override void OnLateFrame()
    {
        iconImage.Enabled = Time.Real >= delayTime;
        if (!iconImage.Enabled) Transform.WorldPosition = StartPos;
        else if (bezierIndex <= Steps) Fly();
        else Land();
    }

    private void WaitFor(float seconds)
    {
        bezierIndex = 0;
        bezierOffset = new(Random.Shared.NextSingle() * 2 - 1, 1);
        delayTime = Time.Real + seconds;
        iconImage.Enabled = false;
        Transform.WorldPosition = StartPos;
        Transform.MoveFirst();
    }

    private void Fly()
    {
        var progress = bezierIndex / (float)Steps;
        Transform.WorldPosition = GetBezier2Pos(StartPos, StartPos + bezierOffset, EndPos, progress);
        Transform.Scale = new(Size.At(progress));
        bezierIndex += Math.Max(1, (int)(Time.UnscaledDelta / StepSeconds));
    }

    private void Land()
    {
        if (target.IsAlive && target.SceneObject.Get<UTweenScale>() is { } bump)
        {
            bump.Play();
            SoundManager.Instance.PlaySound(CitySounds.Landing);
        }

        if (report.Type != eHarvestType.None)
            NotificationManager.Instance.Notify(ApplicationCMD.HarvestResAnimCallback, report.Type, report.Amount, report.IsLast);

        // Back in the pool first: a callback may clear the air and start the next burst.
        var each = callback;
        var last = totalCallback;
        Clear();
        EventHelper.Do(each);
        EventHelper.Do(last);
    }
}
