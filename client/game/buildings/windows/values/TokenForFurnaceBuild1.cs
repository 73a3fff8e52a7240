namespace Tessaroon.Client;

/// <summary>A value without an icon.</summary>
[View(Template)]
public sealed class TokenForFurnaceBuild1 : ValueRow
{
    private const string Template = "Window_Building/TokenForFurnaceBuild1";

    public static TokenForFurnaceBuild1 GetTokenForFurnaceBuild1(SceneObject parent) => Add<TokenForFurnaceBuild1>(Template, parent);

    public void InitUI(string infoId, string numText) => Show(infoId, numText);
}
