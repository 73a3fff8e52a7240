namespace Tessaroon.Client;

/// <summary>A value of the watchtower, which has each of them twice: for bread and for iron.</summary>
[View(Template)]
public sealed class TokenForWatchtowerScript : ValueRow
{
    private const string Template = "Window_Building/TokenForWatchtower";

    [Child("Image_Tok2")] private readonly Image Image_Tok2 = null!;
    [Child("Image_Tok2/Image_Surface")] private readonly SceneObject Image_Surface2 = null!;
    [Child("Numbers2/Text_Num")] private readonly Text Text_Num2 = null!;
    [Child("Numbers2/Text_More")] private readonly Text Text_More2 = null!;

    public static TokenForWatchtowerScript GetTokenForWatchtowerItem(SceneObject parent) => Add<TokenForWatchtowerScript>(Template, parent);

    /// <param name="isShowSurface">The hourly rates, with what the lookouts add, instead of the stores.</param>
    public void InitUI(string infoId, ConfBuilding confBuilding, bool isShowSurface)
    {
        var tower = WatchtowerModel.Instance;
        if (isShowSurface) SetInfo(infoId, confBuilding, tower.FoodPerHour, tower.IronPerHour, true);
        else SetInfo(infoId, confBuilding, confBuilding.maxStoredResource1, confBuilding.maxStoredResource2, false);
    }

    public void SetInfo(string infoId, ConfBuilding confBuilding, long first, long second, bool isShowSurface)
    {
        Show(infoId, NumHelper.ToNumberString(first), BuildingWords.IconOf(confBuilding.storedResource1Type), isShowSurface);
        Image_Tok2.SetSprite(IconType.Token, BuildingWords.IconOf(confBuilding.storedResource2Type));
        Text_Num2.Value = NumHelper.ToNumberString(second);
        Image_Surface2.Active = isShowSurface;
        ShowSecondGain(null);
    }

    public void ShowSecondGain(string? gain) => ShowGain(Text_More2, gain);
}
