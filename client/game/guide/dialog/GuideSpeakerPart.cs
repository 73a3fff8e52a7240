namespace Tessaroon.Client;

/// <summary>What a dialog row says about one of its two speakers.</summary>
/// <param name="Position">Of the feet, from the middle of the screen.</param>
internal readonly record struct GuideSpeakerPart(string Name, int HeroSn, string Res, string Animation, float Scale, Vector2 Position)
{
    public static GuideSpeakerPart Left(ConfGuideDialog row) => new(
        row.leftRoleName, row.leftHeroSn, row.leftRoleRes, row.leftRoleAnimation, row.leftRoleScale,
        new(row.leftRolePosX, row.leftRolePosY));

    public static GuideSpeakerPart Right(ConfGuideDialog row) => new(
        row.rightRoleName, row.rightHeroSn, row.rightRoleRes, row.rightRoleAnimation, row.rightRoleScale,
        new(row.rightRolePosX, row.rightRolePosY));
}
