namespace Tessaroon.Client;

/// <summary>The rod from a talent up to one of the row above.</summary>
public sealed class TalentLineItem : Component
{
    [Child("Line")] private readonly Image lineImage = null!;

    private bool isSlanted;

    public static TalentLineItem GetItem(SceneObject parent) => CellTemplates.Add<TalentLineItem>("Window_Talent/TalentLineItem", parent);

    /// <param name="lastNode">The column that it reaches.</param>
    public void SetData(Vector2 localPos, int nodePos, int lastNode)
    {
        isSlanted = nodePos != lastNode;
        var rise = isSlanted ? TalentTreeLogic.SlantedStep : TalentTreeLogic.StraightStep;
        var way = new Vector2(TalentTreeLogic.XOf(lastNode) - TalentTreeLogic.XOf(nodePos), rise);
        Transform.LocalPosition = localPos;
        lineImage.Transform.Height = way.Length();
        lineImage.Transform.Rotation = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
    }

    /// <param name="preIsActive">The talent at its upper end is learned.</param>
    public void SetLineState(bool isActive, bool mutexIsActive, bool preIsActive) => lineImage.SetSprite(
        IconType.Talent,
        preIsActive && isActive ? "Ui_Talent_frame_006"
        : preIsActive && !mutexIsActive ? "Ui_Talent_frame_005"
        : isSlanted ? "Ui_Talent_frame_004" : "Ui_Talent_frame_003");
}
