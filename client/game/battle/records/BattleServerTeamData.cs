namespace Tessaroon.Client;

/// <summary>The team of the latest level with the rows of its heroes, for a patch. The fight itself reads the start message.</summary>
public static partial class BattleServerTeamData
{
    public sealed partial class BattleTeamModel : Singleton<BattleTeamModel>, ISessionState
    {
        public List<BattleSHero> _heroList { get; } = [];

        public List<DItemInfo> _itemList { get; } = [];

        public void Init(DBattleTeam team)
        {
            Clear();
            foreach (var record in team.battleHero)
            {
                _heroList.Add(new());
                _heroList[^1].Init(record);
            }

            _itemList.AddRange(team.battleItem);
            if (_heroList.Count > TeamRules.Positions) Log.Error($"编队英雄数量异常：{_heroList.Count}");
        }

        public new void Clear()
        {
            _heroList.Clear();
            _itemList.Clear();
        }

        public void OnSessionEnded() => Clear();
    }
}
