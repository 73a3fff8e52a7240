namespace Tessaroon.Server;

/// <summary>Says what each deed counts for, so that quests and missions listen to <see cref="Counted"/> and nothing else.</summary>
internal sealed class ConditionFeature : IFeature
{
    public void Register(Registry on)
    {
        Count<LevelWon>(ConditionIds.WinFights, deed => deed.Times);
        Count<FightSettled>(ConditionIds.WinFights, deed => deed.IsWon && deed.Type != BattleType.Stage ? 1 : 0);
        Count<Collected>(ConditionIds.Collect, _ => 1);
        Count<BuildingFinished>(ConditionIds.FinishBuildingJobs, _ => 1);
        Count<HeroesTrained>(ConditionIds.TrainHeroes, deed => deed.Count);
        Count<HeroFed>(ConditionIds.LevelHeroesUp, deed => deed.LevelsGained);
        Count<Crafted>(ConditionIds.Craft, deed => deed.Count);
        Count<RaidFought>(ConditionIds.WinRaids, deed => deed.IsWin ? 1 : 0);
        Count<ErrandSent>(ConditionIds.SendErrands, _ => 1);
        Count<ResourceSpent>(ConditionIds.SpendEnergy, deed => deed.Resource == ResourceIds.Energy ? deed.Amount : 0);
        Count<HeroAscended>(ConditionIds.AscendHeroes, _ => 1);
        Count<TalentLearned>(ConditionIds.LearnTalents, _ => 1);
        Count<ItemUsed>(ConditionIds.UseItems, deed => deed.Count);
        Count<ResourceGained>(ConditionIds.GainGems, deed => deed.Resource == ResourceIds.Gems ? deed.Amount : 0);

        void Count<T>(int condition, Func<T, long> amountOf)
            where T : IDeed => on.Deed<T>((player, deed) =>
        {
            if (amountOf(deed) is > 0 and var amount) player.Did(new Counted(condition, int.CreateSaturating(amount)));
        });
    }
}
