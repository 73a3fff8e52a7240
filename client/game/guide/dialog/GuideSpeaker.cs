namespace Tessaroon.Client;

/// <summary>The figure of somebody who speaks in a guide. It is loaded only when the speaker changes.</summary>
internal sealed class GuideSpeaker(HeroDisplayHandlePool display)
{
    private const string RestingMove = "idle";

    private string move = RestingMove;
    private bool isSilent;

    /// <returns>Whether another figure is on its way.</returns>
    public bool SetRoleData(GuideSpeakerPart part)
    {
        var earlierMove = move;
        move = part.Animation == "" ? RestingMove : part.Animation;
        var hero = part.HeroSn == 0 ? null : ConfContractHero.Get(part.HeroSn);
        var body = hero?.normalBody ?? part.Res;
        if (body == "")
        {
            display.Dispose();
            return false;
        }

        if (body == display.loadResName)
        {
            if (move != earlierMove) Animate();
            return false;
        }

        if (hero is not null) display.SetData(hero, false, Animate);
        else display.SetMonsterRes(body, part.Scale > 0 ? 1 / part.Scale : 1, Animate);

        // SetMonsterRes shows the picture of a monster until the figure is loaded, but the speaker may be somebody else.
        if (hero is null) display.Image_SmallIcon.SceneObject.Active = false;
        return true;
    }

    /// <summary>The figure is grey while the other one speaks.</summary>
    public void SetRoleColor(bool speaks)
    {
        isSilent = !speaks;
        Tint();
    }

    private void Animate()
    {
        display.SetSkeletonFreeze(false);
        display.bodyGraphic?.Play(move, loops: true);
        Tint();
    }

    private void Tint()
    {
        if (isSilent) display.SetGray();
        else display.SetNormal();
    }
}
