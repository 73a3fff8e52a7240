namespace Tessaroon.Client;

/// <summary>What the three skill tips share: a name, and a line for each effect.</summary>
public abstract class SkillTip : TipBubble
{
    [Child("Text_SkillName")] private readonly Text Text_SkillName = null!;
    [Child("Transform_Info")] private readonly SkillLineList Transform_Info = null!;

    protected void Show(string? title, IEnumerable<string> lines, Vector2 point)
    {
        Write(Text_SkillName, title);
        Transform_Info.Clear();
        Transform_Info.Add(lines);
        PopUpAtWorld(point);
    }
}
