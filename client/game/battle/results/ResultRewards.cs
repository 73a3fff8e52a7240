using System.Collections;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Client;

/// <summary>The cells of all that a fight has brought, which come one after the other.</summary>
public sealed class ResultRewards : Component
{
    private const float SecondsBetween = 0.12f;

    private static readonly Dictionary<int, string> Stored = new()
    {
        [Bread] = "icon_resource_food", [Iron] = "icon_resource_iron", [People] = "icon_resource_human",
    };

    private DBattleResult promised = new();

    /// <param name="start">The fight that has brought them; null if it was in an earlier session.</param>
    /// <param name="isLoot">Gives the stored resources their names.</param>
    public void Show(List<DBonus> rewards, FightStart? start, bool isLoot, bool isShowEffect)
    {
        promised = start?.Quote() ?? new();
        StopAllRoutines();
        EngineUtil.ClearChildrenImmediate(Transform);
        List<DBonus> ordered = [.. rewards.OrderBy(Rank)];
        if (isShowEffect) StartRoutine(Reveal(ordered, isLoot));
        else ordered.ForEach(reward => Add(reward, isLoot, isShowEffect: false));
    }

    private static int Rank(DBonus reward) => (RootType)reward.type switch
    {
        RootType.RESOURCE => Stored.ContainsKey(reward.amountType) ? 0 : 1,
        RootType.ITEM => 2,
        _ => 3,
    };

    private IEnumerator Reveal(List<DBonus> rewards, bool isLoot)
    {
        foreach (var reward in rewards)
        {
            Add(reward, isLoot, isShowEffect: true);
            yield return Wait.UnscaledSeconds(SecondsBetween);
        }
    }

    private void Add(DBonus reward, bool isLoot, bool isShowEffect)
    {
        if (reward.type != (int)RootType.RESOURCE || !Stored.TryGetValue(reward.amountType, out var icon))
        {
            var cells = ResultCells.Add(SceneObject, (RootType)reward.type, reward.amountType, reward.amount, isShowEffect);
            if (isShowEffect) cells.ForEach(cell => cell.StartAnimation());
        }
        else if (isLoot)
        {
            TokenForPvpBattleResult.GetTokenItem(SceneObject).InitUI(icon, reward.amount, isShowEffect);
        }
        else
        {
            var token = TokenForBattleResult.GetTokenItem(SceneObject);
            token.Promised = PromisedOf(reward.amountType);
            token.InitUI(icon, reward.amount, isShowEffect, showNum: true);
        }
    }

    private int PromisedOf(int resource) => resource switch
    {
        Bread => promised.foodReward,
        Iron => promised.ironReward,
        _ => promised.recruitReward,
    };
}
