namespace Tessaroon.Client;

/// <summary>A value with an icon of the caller's choice.</summary>
[View(Template)]
public sealed class TokenForFurnaceBuild2 : ValueRow
{
    private const string Template = "Window_Building/TokenForFurnaceBuild2";

    public static TokenForFurnaceBuild2 GetTokenForFurnaceBuild2(SceneObject parent) => Add<TokenForFurnaceBuild2>(Template, parent);

    public void InitUI(string infoId, string numText, string spriteName) => Show(infoId, numText, spriteName);
}
