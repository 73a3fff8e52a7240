/*
 * Adds a row from its template under a parent; the caller then fills it through InitUI.
 */
using System.Globalization;

namespace Tessaroon.Client;

/// <summary>A value that may have decimals, without an icon.</summary>
[View(Template)]
public sealed class TokenForNorMalBuildNoImgScript : ValueRow
{
    private const string Template = "Window_Building/TokenForNorMalBuildNoImg";

    public static TokenForNorMalBuildNoImgScript GetTokenForNorMalBuild(SceneObject parent) =>
        Add<TokenForNorMalBuildNoImgScript>(Template, parent);

    /// <summary>
    /// The invariant culture keeps the decimal point a dot whatever the device's language.
    /// </summary>
    public void InitUI(string infoId, double num) => Show(infoId, num.ToString(CultureInfo.InvariantCulture));
}
