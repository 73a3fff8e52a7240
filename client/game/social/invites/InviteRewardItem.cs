namespace Tessaroon.Client;

/// <summary>What one milestone of the host, or the invitation of the guest, brings; ticked off once it is taken.</summary>
public sealed class InviteRewardItem : Component
{
    /// <summary>The row of cells.</summary>
    [Child("Content")] private readonly Transform itemScrollView = null!;

    [Child("cover")] private readonly SceneObject coverObj = null!;

    /// <summary>Only a milestone has one.</summary>
    [Child("Title", Optional = true)] private readonly Text? levelText = null;

    /// <param name="isInvite">A host's milestone at that index, and not the guest's reward.</param>
    public void SetItemData(ConfInviteReward? row, int index, bool isInvite)
    {
        if (row is null) return;

        var state = InviteModel.Instance;
        coverObj.Active = isInvite ? index < state.inviteRewardIndex : state.introducerRewardIndex > 0;
        levelText?.Value = GameText.Of($"Mail.Sub.title.friendsNum{row.inviteNum}");

        EngineUtil.ClearChildrenImmediate(itemScrollView);
        var shown = DropHelper.GetBonusList_New(row.Dropindex)
            .Where(bonus => (RootType)bonus.type is >= RootType.RESOURCE and <= RootType.HEADICON);
        foreach (var bonus in shown)
        {
            AwardItemScript1.Create(itemScrollView.SceneObject).SetItemData(bonus.type, bonus.amountType, bonus.amount);
        }
    }
}
