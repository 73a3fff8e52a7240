namespace Tessaroon.Client;

/// <summary>Keeps a badge at the count of the season pass, for a button that is none of the main interface's own.</summary>
public sealed class BattlePassButtonScript : Component
{
    public RedDot RedDot_BattlePass { get; set; } = null!;

    protected override void OnAwake() => RedDotManager.Instance.AddPoint(RedDotType.BattlePass, RedDot_BattlePass);

    protected override void OnDestroy() => RedDotManager.Existing?.RemovePoint(RedDotType.BattlePass, RedDot_BattlePass);
}
