namespace Tessaroon.Client;

/// <summary>One thing that an ascent takes, ticked if the player has enough of it.</summary>
public sealed class NeedCell : Component
{
    public ItemBoxScript Box = null!;
    public Text Amount = null!;
    public SceneObject Met = null!, Unmet = null!;
    public Colour Enough, Missing;

    public void Show(ReqBaseData need)
    {
        Box.Init(need, ShowTextType.Hide);
        Met.Active = need.HaveNum >= need.NeedNum;
        Unmet.Active = !Met.Active;
        var needed = NumHelper.ToNumberString(need.NeedNum);
        var owned = NumHelper.ToNumberString(need.HaveNum);
        Amount.Value = need.IconType == IconType.Item ? CommonUtil.TextOf("growth_have_of", owned, needed) : needed;
        Amount.Colour = Met.Active ? Enough : Missing;
    }
}
