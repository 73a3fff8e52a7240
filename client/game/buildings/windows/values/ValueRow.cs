namespace Tessaroon.Client;

/// <summary>One value of a building: a label, an icon, the number, and what the next level adds to it.</summary>
public abstract class ValueRow : Component
{
    [Child("Text_Info")] private readonly Text infoText = null!;
    [Child("Image_Tok")] private readonly Image tokImage = null!;
    [Child("Image_Tok/Image_Surface")] private readonly SceneObject surfaceImage = null!;
    [Child("Numbers/Text_Num")] private readonly Text numText = null!;
    [Child("Numbers/Text_More")] private readonly Text moreText = null!;

    /// <summary>Null takes the column away.</summary>
    public void ShowGain(string? gain) => ShowGain(moreText, gain);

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
        infoText.Value = GameText.Of(infoId);
        numText.Value = number;
        surfaceImage.Active = isRate;
        if (sprite is not null) tokImage.SetSprite(IconType.Token, sprite);
        ShowGain(null);
    }
}
