namespace Tessaroon.Client;

/// <summary>Makes the right cells for a reward of any kind, after a fight or in a letter.</summary>
public static class ResultCells
{
    private const int MostOfAKind = 20;

    /// <summary>Goods get one cell with their amount, heroes, troops and artifacts one each. The cells are not started yet.</summary>
    public static List<ResultCell> Add(SceneObject parent, RootType kind, int id, long count, bool isShowEffect)
    {
        if (kind is RootType.HERO or RootType.NFTHero or RootType.TROOP or RootType.ARTIFACT)
        {
            return [.. Enumerable.Range(0, (int)Math.Clamp(count, 0, MostOfAKind)).Select(_ => AddFighter(parent, kind, id, isShowEffect))];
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

    private static ResultCell AddFighter(SceneObject parent, RootType kind, int id, bool isShowEffect)
    {
        var cell = HeroOrTroopForBattleResult.GetheroOrTroopForBag(parent);
        switch (kind)
        {
            case RootType.TROOP:
                var troop = new TroopData();
                troop.InitDataByListID(id, 1);
                cell.InitUI(null, troop, isShowEffect);
                break;
            case RootType.ARTIFACT:
                var artifact = new ArtifactData();
                artifact.SetArtifactDataBySn(id, level: 1, rank: 0);
                cell.InitUI(artifact, isShowEffect);
                break;
            default:
                cell.InitUI(HeroData.Preview(id), null, isShowEffect);
                break;
        }

        return cell;
    }
}
