/*
 * Compares the client version with a given one, and picks out four fixed names of common icons. An
 * empty versionCode never makes the client too old.
 */
namespace Tessaroon.Client;

/// <summary>Tells what this client is too old for.</summary>
public sealed class VersionCompatibilityModel : Singleton<VersionCompatibilityModel>
{
    private static readonly Version HasEveryHero = new(99, 99, 99, 98);

    /// <summary>Whether the client is older than that version.</summary>
    public bool VersionCompare(string versionCode) =>
        versionCode != "" && CommonUtil.CompareVersions(GlobalConstants.ClientVersion, versionCode) < 0;

    public bool NoHaveItemIconResources(string data) => data == "Item_common";
    public bool NoHaveSkillIconResources(string data) => data == "HeroSkillIcon_common";
    public bool NoHaveMonsterIconResources(string data) => data == "MonsterIcon_common";

    public bool NoHaveHeroIconResources(string data) =>
        data == "HeroIcon_common" && !(Version.TryParse(GlobalConstants.ClientVersion, out var version) && version == HasEveryHero);
}
