namespace Tessaroon.Art;

/// <summary>The signs of the settings' pages, under the names that the window asks for.</summary>
[PictureSet("setting")]
public static class SettingIcons
{
    public static readonly Drawing News = Icons.Scroll.Drawing with { Name = "News" };
    public static readonly Drawing Forum = Icons.Friends.Drawing with { Name = "Forum" };
}
