namespace Tessaroon.Client;

/// <summary>Holds three stones of a chapter's road. The nodes bring their own, so only a patch would draw with it.</summary>
public sealed class ChapterPointItemScript : Component
{
    public Image? Image_Point1, Image_Point2, Image_Point3;

    public int m_Index { get; private set; }
    public ChapterInfo? m_ChapterInfo { get; private set; }

    public void SetData(int index, ChapterInfo chapterInfo)
    {
        m_Index = index;
        m_ChapterInfo = chapterInfo;
        UpdateView();
    }

    public void UpdateView() { }

    public void Show() => SceneObject.Active = true;

    public void Hide() => SceneObject.Active = false;
}
