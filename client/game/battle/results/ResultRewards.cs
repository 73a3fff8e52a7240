using System.Collections;

namespace Tessaroon.Client;

/// <summary>The cells of all that a fight has brought, which come one after the other.</summary>
public sealed class ResultRewards : Component
{
    private const int Bread = 2, Iron = 3, People = 4;
    private const float SecondsBetween = 0.12f;

    private static readonly Dictionary<int, string> Stored = new()
    {
        [Bread] = "icon_resource_food", [Iron] = "icon_resource_iron", [People] = "icon_resource_human",
    };

    /// <param name="isLoot">Gives the stored resources their names.</param>
    public void Show(List<DBonus> rewards, bool isLoot, bool isShowEffect)
    {
        StopAllRoutines();
        EngineUtil.ClearChildrenImmediate(Transform);
        var cells = rewards.OrderBy(Rank).Select(reward => Add(reward, isLoot, isShowEffect));
        if (isShowEffect) StartRoutine(Reveal(cells));
        else cells.OfType<ResultCell>().ToList().ForEach(cell => cell.StopAnimation());
    }

    private static int Rank(DBonus reward) => (RootType)reward.type switch
    {
        RootType.RESOURCE => Stored.ContainsKey(reward.amountType) ? 0 : 1,
        RootType.ITEM => 2,
        _ => 3,
    };

    /// <param name="cells">Makes each cell when it is asked for.</param>
    private static IEnumerator Reveal(IEnumerable<Component> cells)
    {
        foreach (var cell in cells)
        {
            (cell as ResultCell)?.StartAnimation();
            yield return Wait.UnscaledSeconds(SecondsBetween);
        }
    }

    private Component Add(DBonus reward, bool isLoot, bool isShowEffect) => (RootType)reward.type switch
    {
        RootType.RESOURCE when Stored.TryGetValue(reward.amountType, out var icon) => AddToken(icon, reward.amount, isLoot, isShowEffect),
        RootType.RESOURCE or RootType.Qorb => AddItem(reward, IconType.Token, isShowEffect),
        RootType.HEADICON => AddItem(reward, IconType.HeroPhoto, isShowEffect),
        RootType.HERO or RootType.NFTHero or RootType.TROOP or RootType.ARTIFACT => AddFighter(reward, isShowEffect),
        _ => AddItem(reward, IconType.Item, isShowEffect),
    };

    private ResultToken AddToken(string icon, int amount, bool isLoot, bool isShowEffect)
    {
        if (isLoot)
        {
            var loot = TokenForPvpBattleResult.GetTokenItem(SceneObject);
            loot.InitUI(icon, amount, isShowEffect);
            return loot;
        }

        var token = TokenForBattleResult.GetTokenItem(SceneObject);
        token.InitUI(icon, amount, isShowEffect, showNum: true);
        return token;
    }

    private ItemForBattleResultScript AddItem(DBonus reward, IconType icons, bool isShowEffect)
    {
        var cell = ItemForBattleResultScript.GetItemForBattleResult(SceneObject);
        cell.InitUI(new(reward.amountType, reward.amount, icons) { RootType = (RootType)reward.type }, isShowEffect, showNum: true);
        return cell;
    }

    private HeroOrTroopForBattleResult AddFighter(DBonus reward, bool isShowEffect)
    {
        var cell = HeroOrTroopForBattleResult.GetheroOrTroopForBag(SceneObject);
        switch ((RootType)reward.type)
        {
            case RootType.TROOP:
                var troop = new TroopData();
                troop.InitDataByListID(reward.amountType, 1);
                cell.InitUI(null, troop, isShowEffect);
                break;
            case RootType.ARTIFACT:
                var artifact = new ArtifactData();
                artifact.SetArtifactDataBySn(reward.amountType, level: 1, rank: 0);
                cell.InitUI(artifact, isShowEffect);
                break;
            default:
                cell.InitUI(HeroData.Preview(reward.amountType), null, isShowEffect);
                break;
        }

        return cell;
    }
}
