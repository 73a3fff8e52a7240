using System.Globalization;

namespace Tessaroon.Client;

/// <summary>An amount of a resource, or of the token in thousandths.</summary>
public sealed class TokenUIItem : UIItem
{
    [Uncalled]
    public int TokenId => Id;

    public static string QorbText(long thousandths) => (thousandths / 1000m).ToString("F3", CultureInfo.InvariantCulture);

    public void FillData(int tokenId, long num, bool showEffect, bool isQorb)
    {
        if (isQorb) Fill(RootType.Qorb, tokenId, num, showEffect, QorbText(num));
        else Fill(RootType.RESOURCE, tokenId, num, showEffect, NumHelper.ToNumberString(num));
    }

    /// <summary>With a ready icon and the key of a name. It has no tip.</summary>
    [Uncalled]
    public void FillData(Sprite? sprite, long num, string name) => Show(RewardLook.Plain(name, sprite), NumHelper.ToNumberString(num));

    protected override void OnClickButtonBg() => RewardDetails.Show(RootType.RESOURCE, Id, Num, Position);
}
