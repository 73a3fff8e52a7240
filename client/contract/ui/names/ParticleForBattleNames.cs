/*
 * Holds effect names as constants, each string equal to its identifier. The names siwang and
 * siwanwu are two separate entries, easily mixed up when typing.
 */
namespace Tessaroon.Client;

/// <summary>The names of the effects of the battle.</summary>
public static class ParticleForBattleNames
{
    public const string boss_006 = nameof(boss_006);
    public const string guaiwubaozha = nameof(guaiwubaozha);
    public const string jianshe = nameof(jianshe);
    public const string nengliangdian = nameof(nengliangdian);
    public const string shandian = nameof(shandian);
    public const string siwang = nameof(siwang);
    public const string siwanwu = nameof(siwanwu);
    public const string tuowei = nameof(tuowei);
}
