namespace Tessaroon.Art;

/// <summary>The pieces that windows are made of; most of them stretch. A new one is a field in the file of its group.</summary>
[PictureSet("theme")]
public static partial class Theme;
