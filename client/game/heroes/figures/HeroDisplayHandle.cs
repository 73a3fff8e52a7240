namespace Tessaroon.Client;

/// <summary>A hero's figure in a window. Each fill makes it anew, and hiding the display clears it.</summary>
public sealed class HeroDisplayHandle : FigureDisplay
{
    private HeroData? _heroData;
    private HeroSkeletonSet settings;

    /// <param name="callback">Runs when the figure stands.</param>
    public void SetData(ConfContractHero confContractHero, bool isMutation, Action? callback = null) =>
        ShowAsRowSays(confContractHero, isMutation, isFreeze: false, callback);

    /// <summary>Does nothing if a hero of the same looks is shown already.</summary>
    public void SetData(HeroData heroData, bool isFreeze, Action? callback = null)
    {
        var isSameHero = _heroData?.ConfContract.sn == heroData.ConfContract.sn;
        if (isSameHero && _heroData!.DContractHero.isMutation == heroData.DContractHero.isMutation) return;
        ShowAsRowSays(heroData.ConfContract, !heroData.DContractHero.isOrignal, isFreeze, callback);
        _heroData = heroData;
    }

    public void SetFreezeData(
        ConfContractHero confContractHero, Colour color, bool freeze, Vector2 pos, Vector2 localScale, bool isMutation,
        Vector2 imagePos, Vector2 imageScale, Action? callback = null)
    {
        Dispose();
        settings = new(freeze, color, pos, localScale);
        ShowStill(HeroData.GetHeroBodySmall(confContractHero, isMutation), imagePos, imageScale);
        Image_SmallIcon.Colour = color;
        Load(HeroData.GetHeroBody(confContractHero, isMutation), callback);
    }

    public override void Dispose()
    {
        _heroData = null;
        base.Dispose();
    }

    protected override void Arrange(Figure figure)
    {
        figure.Frozen = settings.isFreeze;
        figure.Colour = settings.color;
        figure.Transform.AnchoredPosition = settings.bodyPos;
        figure.Transform.Scale = settings.bodyScale;
    }

    protected override void OnDisable() => Dispose();

    private void ShowAsRowSays(ConfContractHero row, bool isSpecial, bool isFreeze, Action? callback) => SetFreezeData(
        row, Colour.White, isFreeze, new(row.PosX, row.PosY), new(row.cardSize), isSpecial,
        new(row.smallPosX, row.smallPosY), new(row.smallSize > 0 ? row.smallSize : 1), callback);
}
