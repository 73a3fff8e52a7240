namespace Tessaroon.Client;

/// <summary>What the three skill tips share: a name, and a line for each effect.</summary>
public abstract class SkillTip : TipBubble
{
    [Child("Text_SkillName")] private readonly Text skillNameText = null!;
    [Child("Transform_Info")] private readonly SkillLineList lineList = null!;

    protected void Show(string? title, IEnumerable<string> lines, Vector2 point)
    {
        Write(skillNameText, title);
        lineList.Clear();
        lineList.Add(lines);
        PopUpAtWorld(point);
    }
}
