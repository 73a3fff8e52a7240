using Tessaroon.Rules.HeroDispatch;

namespace Tessaroon.Client;

public sealed partial class DispatchModel
{
    /// <summary>The errand that is being filled, and who stands in its places.</summary>
    public sealed class UIModelData
    {
        public DispatchTask? CurrentTask
        {
            get;
            set
            {
                field = value;
                HeroPosData = new long[value?.HeroPosCount ?? 0];
            }
        }

        /// <summary>The id of the hero in each place, or 0.</summary>
        public long[] HeroPosData { get; set; } = [];

        public IEnumerable<HeroData> Heroes => HeroPosData.Select(HeroModel.Instance.Find).OfType<HeroData>();

        public int ShowForce => Heroes.Sum(hero => hero.FightNum);
        public int ShowExp => CurrentTask?.conf.exp.ElementAtOrDefault(Bracket) ?? 0;
        public string ShowRank => CurrentTask?.conf.showrank.ElementAtOrDefault(Bracket) ?? "";

        private int Bracket => Staffing.Bracket(CurrentTask!.conf, ShowForce);

        public void ClearUIData() => CurrentTask = null;

        public bool IsHeroEnough() => HeroPosData.Length == CurrentTask?.HeroPosCount && !HeroPosData.Contains(0);

        public bool HasSameHeroDisplay(HeroData data) => IndexInPos(data) >= 0;

        /// <summary>The place of this hero or of a twin of his; -1 for none.</summary>
        public int IndexInPos(HeroData data)
        {
            for (var place = 0; place < HeroPosData.Length; place++)
            {
                if (HeroModel.Instance.Find(HeroPosData[place])?.ConfContract.sn == data.ConfContract.sn) return place;
            }

            return -1;
        }

        public void RequestDispatch()
        {
            if (CurrentTask is null) return;
            var request = new CSSendErrand { id = CurrentTask.TaskGUID };
            request.heroes.AddRange(HeroPosData);
            Net.Send(request, isWait: true);
        }
    }
}
