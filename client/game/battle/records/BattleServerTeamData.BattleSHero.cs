namespace Tessaroon.Client;

public static partial class BattleServerTeamData
{
    /// <summary>One hero of a start message with his rows.</summary>
    public sealed partial class BattleSHero
    {
        public ConfContractHero? ConfHeroData { get; private set; }
        public ConfTroops? ConfTroopData { get; private set; }
        public DBattleHero Dhero { get; private set; } = new();
        public List<int> TalentsList { get; private set; } = [];
        public EquipmentSData? equipmentSData { get; private set; }

        /// <summary>A record without a troop gets the default troop of the hero's element written into it.</summary>
        public void Init(DBattleHero record)
        {
            Dhero = record;
            ConfHeroData = ConfContractHero.Get(record.sn);
            if (record.soldierSn == 0 && ConfHeroData is not null)
            {
                record.soldierSn = ConfHeroData.relation;
                record.soldierLevel = 1;
            }

            ConfTroopData = ConfTroops.Get(record.soldierSn);
            TalentsList = [.. record.talentsList];
            equipmentSData = record.equipmentSn > 0 ? new() : null;
            equipmentSData?.Init(record.equipmentSn, record.equipmentLevel, record.equipmentRank);
        }
    }
}
