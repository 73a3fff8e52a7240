using static Tessaroon.Client.OpenHeroInfoType;

namespace Tessaroon.Client;

/// <summary>What the place that a hero is shown from changes in his window.</summary>
internal static class HeroInfoContexts
{
    extension(OpenHeroInfoType context)
    {
        /// <summary>A hero who is only promised, and shown with his skill fully grown.</summary>
        public bool IsPromise => context is FromSummonNormal or FromSummonMonth or FromSummonYear;

        /// <summary>Another player's hero, whose id may by chance be that of one's own.</summary>
        public bool IsForeign =>
            context is FromRaids or FromRaidsReadyToBattle or FromRaidsPlayerInfo or FromAllianceWarEnemy or FromMineTeamInfo;

        public bool HasLockAndMagnifier =>
            !context.IsForeign && context is not (FromBattleResult or FromBuildTrain or FromSummonNormal or FromSummonMonth);

        public bool HasOk => context.IsPromise || (context.MayShowTalents && context != FromHeroList);

        private bool MayShowTalents => context
            is None or FromHeroList or FromHeroLevelUp or FromBattleResult or FromBuildTrain
            or FromRaids or FromRaidsReadyToBattle or FromRaidsPlayerInfo or FromAllianceWarEnemy;

        public bool ShowsTalentsOf(HeroData hero) =>
            context.MayShowTalents && hero.Rank >= TalentModel.HeroOpenTalentRankLevel && TalentModel.Instance.TalentSwitch;
    }
}
