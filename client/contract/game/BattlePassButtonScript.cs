namespace Tessaroon.Client;

/// <summary>Shows the count of the season pass on a badge, for a button outside the main interface.</summary>
public sealed class BattlePassButtonScript : Component
{
    public RedDot RedDot_BattlePass { get; set; } = null!;

    protected override void OnAwake() => RedDotManager.Instance.AddPoint(RedDotType.BattlePass, RedDot_BattlePass);

    protected override void OnDestroy() => RedDotManager.Existing?.RemovePoint(RedDotType.BattlePass, RedDot_BattlePass);
}
