namespace Tessaroon.Client;

/// <summary>A row of a ranking behind its place. That of the player, or of the player's alliance, is dark with bright words.</summary>
public abstract class RankingRow : Component
{
    private const int ShortRankSize = 54, LongRankSize = 40, FirstLongPlace = 100;

    [Child("Own")] private readonly SceneObject ownMark = null!;
    [Child("Places")] private readonly SceneObject[] places = null!;
    [Child("Text_Rank")] private readonly Text mRankText = null!;

    /// <summary>The colours of the template, to come back to when the list uses the row again.</summary>
    private (Colour Words, Colour Remark)? plain;

    protected void ShowPlace(int ranking)
    {
        foreach (var (index, badge) in places.Index()) badge.Active = ranking == index + 1;
        mRankText.Value = $"{ranking}";
        mRankText.FontSize = ranking < FirstLongPlace ? ShortRankSize : LongRankSize;
    }

    /// <param name="remark">The smaller line below the name.</param>
    protected void ShowOwner(bool isOwn, Text name, Text remark, Text score)
    {
        plain ??= (name.Colour, remark.Colour);
        ownMark.Active = isOwn;
        name.Colour = isOwn ? UIColor.yellow1 : plain.Value.Words;
        score.Colour = name.Colour;
        remark.Colour = isOwn ? UIColor.green1 : plain.Value.Remark;
    }
}
