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

        // The stand-in picture is that of a monster, whoever is to come.
        if (hero is null) display.Image_SmallIcon.SceneObject.Active = false;
        return true;
    }

    /// <summary>Who is silent is grey.</summary>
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
