namespace Tessaroon.Client;

/// <summary>One thing that an ascent takes, ticked if the player has enough of it.</summary>
public sealed class NeedCell : Component
{
    public Colour Enough, Missing;

    [Child("Box")] private readonly ItemBoxScript Box = null!;
    [Child("Amount")] private readonly Text Amount = null!;
    [Child("Met")] private readonly SceneObject Met = null!;
    [Child("Unmet")] private readonly SceneObject Unmet = null!;

    public void Show(ReqBaseData need)
    {
        Box.Init(need, ShowTextType.Hide);
        Met.Active = need.HaveNum >= need.NeedNum;
        Unmet.Active = !Met.Active;
        var needed = NumHelper.ToNumberString(need.NeedNum);
        var owned = NumHelper.ToNumberString(need.HaveNum);
        Amount.Value = need.IconType == IconType.Item ? GameText.Of("growth_have_of", owned, needed) : needed;
        Amount.Colour = Met.Active ? Enough : Missing;
    }
}
