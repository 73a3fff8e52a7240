/*
 * Derives the banner pictures, leader places and language key anew at each read, so they follow
 * the current ids.
 */
namespace Tessaroon.Client;

public sealed partial class AllianceInfo
{
    public Sprite? IconBgSprite => AllianceFlags.Cloth(IconBgId);
    public Sprite? IconSprite => AllianceFlags.Sign(IconId);
    public int MaxLeaderNum => PlacesOf(AllianceMemberType.Leader);

    /// <summary>A text key.</summary>
    public string LanguageText => ConfAllianceLanguage.Get(LanguageId)?.language ?? "";
}
