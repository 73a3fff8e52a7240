namespace Tessaroon.Client;

public static partial class BattleUtils
{
    /// <param name="level">How many levels the artifact has risen.</param>
    public static int GetArtifactBaseAtk(ConfArtifacts row, int level) => ArtifactStats.Grown(row, level).Attack;

    public static int GetArtifactBaseDef(ConfArtifacts row, int level) => ArtifactStats.Grown(row, level).Defence;

    public static int GetArtifactBaseHp(ConfArtifacts row, int level) => ArtifactStats.Grown(row, level).Health;

    /// <summary>The first effect on friends, else the first on the other side; 0 if the skill has none.</summary>
    public static int GetFirstImpact(ConfSkill? skill) => skill is null ? 0 : skill.impactFriend.Concat(skill.impactEnemy).FirstOrDefault();
}
