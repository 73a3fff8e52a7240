namespace Tessaroon.Client;

/// <summary>Makes the right cells for a reward of any kind, after a fight or in a letter.</summary>
public static class ResultCells
{
    private const int MostOfAKind = 20;

    /// <summary>Goods get one cell with their amount, heroes, troops and artifacts one each. The cells are not started yet.</summary>
    /// <param name="level">Of the hero or troop; only a hero has a <paramref name="rank"/>.</param>
    public static List<ResultCell> Add(
        SceneObject parent, RootType kind, int id, long count, bool isShowEffect, int level = 1, int rank = 1)
    {
        if (kind is RootType.HERO or RootType.NFTHero or RootType.TROOP or RootType.ARTIFACT)
        {
            var shown = (int)Math.Clamp(count, 0, MostOfAKind);
            return [.. Enumerable.Range(0, shown).Select(_ => AddFighter(parent, kind, id, isShowEffect, level, rank))];
        }

        var icons = kind switch
        {
            RootType.RESOURCE or RootType.Qorb => IconType.Token,
            RootType.HEADICON => IconType.HeroPhoto,
            _ => IconType.Item,
        };
        var cell = ItemForBattleResultScript.GetItemForBattleResult(parent);
        cell.InitUI(new(id, count, icons) { RootType = kind }, isShowEffect, showNum: true);
        return [cell];
    }

    private static ResultCell AddFighter(SceneObject parent, RootType kind, int id, bool isShowEffect, int level, int rank)
    {
        var cell = HeroOrTroopForBattleResult.GetheroOrTroopForBag(parent);
        switch (kind)
        {
            case RootType.TROOP:
                var troop = new TroopData();
                troop.InitDataByListID(id, level);
                cell.InitUI(null, troop, isShowEffect);
                break;
            case RootType.ARTIFACT:
                var artifact = new ArtifactData();
                artifact.SetArtifactDataBySn(id, level: 1, rank: 0);
                cell.InitUI(artifact, isShowEffect);
                break;
            default:
                cell.InitUI(HeroData.Preview(id, level, rank), null, isShowEffect);
                break;
        }

        return cell;
    }
}
