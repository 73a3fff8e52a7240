namespace Tessaroon.Client;

/// <summary>A player's name plate, as wide as the longer of name and alliance.</summary>
public sealed class PvpPlayerInfoAutoSize : Component
{
    private const float LetterWidth = 12, Margin = 10;

    [Child("Head/Ground")] private readonly Image bg = null!;
    [Child("Head/Ground/Face")] private readonly Image icon = null!;
    [Child("Head/Pin")] private readonly Image pin = null!;
    [Child("Medal")] private readonly Image medalLvImg = null!;
    [Child("Names")] private readonly Transform namePanel = null!;
    [Child("Names/Name")] private readonly Text nameText = null!;
    [Child("Names/Alliance")] private readonly Text allianceNameText = null!;

    private int nameLength, allianceLength;

    [Uncalled]
    public void SetContent(string? imageUrl, long avatarInfo, int medalLv, string name, string? allianceName)
    {
        CommonUtil.SetPlayerMedalImg(medalLvImg, medalLv);
        CommonUtil.SetPlayerBg(bg, avatarInfo);
        CommonUtil.SetPlayerPin(pin, avatarInfo);
        CommonUtil.GetPlayerIcon(icon, imageUrl);
        nameText.Value = ChatWords.Name(name);
        allianceNameText.Value = ChatWords.Name(allianceName ?? "");
        nameLength = name.Length;
        allianceLength = allianceName?.Length ?? 0;
        allianceNameText.SceneObject.Active = allianceLength > 0;
        if (allianceLength == 0) nameText.Transform.LocalPosition = nameText.Transform.LocalPosition with { Y = 0 };
        ReSize();
    }

    [Uncalled]
    public void ReSize()
    {
        var width = LetterWidth * Math.Max(nameLength, allianceLength);
        nameText.Transform.Width = allianceNameText.Transform.Width = width;
        namePanel.Width = width + Margin;
    }
}
