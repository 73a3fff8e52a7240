namespace Tessaroon.Client;

public sealed partial class BattleManager
{
    /// <summary>Never true, since gems revive nobody.</summary>
    public bool IsGemRevive { get; set; }

    /// <summary>For a patch. Each start message carries its own rate, which the fight reads.</summary>
    public static void SetEnemySkillRate(double rate) { }

    /// <summary>For a patch.</summary>
    public void ReviveAllHero() { }
}
