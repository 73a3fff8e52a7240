namespace Tessaroon.Client;

/// <summary>One thing that an ascent takes, ticked if the player has enough of it.</summary>
public sealed class NeedCell : Component
{
    public Colour Enough, Missing;

    [Child("Box")] private readonly ItemBoxScript box = null!;
    [Child("Amount")] private readonly Text amount = null!;
    [Child("Met")] private readonly SceneObject met = null!;
    [Child("Unmet")] private readonly SceneObject unmet = null!;

    public void Show(ReqBaseData need)
    {
        box.Init(need, ShowTextType.Hide);
        met.Active = need.HaveNum >= need.NeedNum;
        unmet.Active = !met.Active;
        var needed = NumHelper.ToNumberString(need.NeedNum);
        var owned = NumHelper.ToNumberString(need.HaveNum);
        amount.Value = need.IconType == IconType.Item ? GameText.Of("growth_have_of", owned, needed) : needed;
        amount.Colour = met.Active ? Enough : Missing;
    }
}
