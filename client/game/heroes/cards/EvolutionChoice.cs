namespace Tessaroon.Client;

/// <summary>Whether one more hero fits into the material of an evolution.</summary>
internal static class EvolutionChoice
{
    private const string AllFull = "hero_evolve_select_notice_001", TwinWanted = "hero_evolve_select_notice_002";

    /// <param name="tipKey">Why not; null also where the refusal needs no words.</param>
    public static bool Accepts(HeroData hero, bool isMarked, out string? tipKey)
    {
        var model = HeroModel.Instance;
        var isTwin = model.IsSameNameCard(hero);
        var isAssistant = !isTwin && model.IsAssistantCard(hero);
        tipKey = null;
        if (hero.ID == model.m_RemainOldHeroData?.ID) return false;
        if (model.IsItemUseEnough ? !isAssistant || model.IsSelectHero(hero.ID) : isMarked) return true;

        var isOneTooMany = model.IsAssistantCardEnough && (isAssistant || (isTwin && model.IsMainCardEnough));
        if (model.IsAllDataFull) tipKey = AllFull;
        else if (isOneTooMany && (model.IsItemUseEnough || !model.IsMainCardEnough)) tipKey = TwinWanted;
        return !model.IsAllDataFull && !isOneTooMany;
    }
}
