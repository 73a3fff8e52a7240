namespace Tessaroon.Client;

/// <summary>A value with the icon of the resource that the building stores. The surface is the mark of an hourly rate.</summary>
[View(Template)]
public sealed class TokenForNorMalBuildScript : ValueRow
{
    private const string Template = "Window_Building/TokenForNorMalBuild";

    public static TokenForNorMalBuildScript GetTokenForNorMalBuild(SceneObject parent) => Add<TokenForNorMalBuildScript>(Template, parent);

    public void InitUI(string infoId, ConfBuilding confBuilding, bool isShowSurface) =>
        SetInfo(infoId, confBuilding, isShowSurface ? confBuilding.resource1PerHour : confBuilding.maxStoredResource1, isShowSurface);

    public void InitUI(string infoId, string timeStr, string tokenSpriteKey) => Show(infoId, timeStr, tokenSpriteKey);

    public void SetInfo(string infoId, ConfBuilding confBuilding, long value, bool isShowSurface) =>
        SetInfoStr(infoId, confBuilding, NumHelper.ToNumberString(value), isShowSurface);

    public void SetInfoStr(string infoId, ConfBuilding confBuilding, string text, bool isShowSurface) =>
        Show(infoId, text, BuildingWords.IconOf(confBuilding.storedResource1Type), isShowSurface);
}
