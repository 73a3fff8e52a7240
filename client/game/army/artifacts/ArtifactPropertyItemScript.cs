namespace Tessaroon.Client;

/// <summary>One value of an artifact that grows, with what it gains.</summary>
public sealed class ArtifactPropertyItemScript : ValueLine
{
    [Uncalled]
    public static ArtifactPropertyItemScript GetArtifactPropertyItem(SceneObject parent) =>
        CellTemplates.Add<ArtifactPropertyItemScript>("Window_Artifact/ArtifactPropertyItem", parent);

    /// <param name="isAdd">Shows the value with the gain.</param>
    public void SetData(string iconName, int value, int gain, bool isShowGray, bool isAdd) =>
        Show(iconName, $"+{NumHelper.ToNumberString(isAdd && gain > 0 ? value + gain : value)}", gain, isShowGray);

    /// <summary>A bonus in percent; the line hides itself if there is none.</summary>
    [Uncalled]
    public void SetValue(int buff)
    {
        SceneObject.Active = buff > 0;
        Text_Value.Value = GameText.Of("percent", buff);
    }
}
