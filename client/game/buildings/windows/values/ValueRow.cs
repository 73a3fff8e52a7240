namespace Tessaroon.Client;

/// <summary>One value of a building: a label, an icon, the number, and what the next level adds to it.</summary>
public abstract class ValueRow : Component
{
    [Child("Text_Info")] private readonly Text Text_Info = null!;
    [Child("Image_Tok")] private readonly Image Image_Tok = null!;
    [Child("Image_Tok/Image_Surface")] private readonly SceneObject Image_Surface = null!;
    [Child("Numbers/Text_Num")] private readonly Text Text_Num = null!;
    [Child("Numbers/Text_More")] private readonly Text Text_More = null!;

    /// <summary>Null takes the column away.</summary>
    public void ShowGain(string? gain) => ShowGain(Text_More, gain);

    protected static T Add<T>(string template, SceneObject parent) where T : ValueRow
    {
        var row = CellTemplates.Add<T>(template, parent);
        row.SceneObject.Bind(row);
        return row;
    }

    protected static void ShowGain(Text column, string? gain)
    {
        column.SceneObject.Active = gain is not null;
        column.Value = gain ?? "";
    }

    /// <param name="isRate">Puts a small clock on the icon.</param>
    protected void Show(string infoId, string number, string? sprite = null, bool isRate = false)
    {
        Text_Info.Value = GameText.Of(infoId);
        Text_Num.Value = number;
        Image_Surface.Active = isRate;
        if (sprite is not null) Image_Tok.SetSprite(IconType.Token, sprite);
        ShowGain(null);
    }
}
