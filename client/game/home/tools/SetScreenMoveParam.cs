/*
 * Ties the text fields of a test panel to the camera parameters of a map, so that a changed field
 * acts on the shared ScreenMoveParam at once. The constructor takes the panel out of the map,
 * shows it and has Bind fill and connect each field. The handlers turn the text into a number with
 * Parse and write it to that object.
 */
using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Fields that change the feel of a map's camera while it is tried.</summary>
public sealed class SetScreenMoveParam
{
    private const float ScaleSlack = 0.1f;

    private readonly SceneObject panel;
    private readonly ScreenMoveParam moveParam;

    public SetScreenMoveParam(SceneObject viewRoot, ScreenMoveParam moveParam)
    {
        this.moveParam = moveParam;
        panel = viewRoot.Find("ScreenContainer/TestUIGroup")!;

        // Inside the map it would be dragged and zoomed along.
        panel.Transform.SetParent(viewRoot.Transform);
        panel.Active = true;
        Bind("1", moveParam.scaleDelta, ValueChange1);
        Bind("2", moveParam.scaleSpeed, ValueChange2);
        Bind("3", moveParam.scaleStartParam, ValueChange3);
        Bind("4", moveParam.operateMoveSpeed, ValueChange4);
        Bind("4_1", moveParam.springbackMoveSpeed, ValueChange4_1);
        Bind("5", moveParam.exceedRangeMoveRate, ValueChange5);
        // No parameter stands behind this field, so it starts empty.
        Bind("6", null, ValueChange6);
        Bind("7", moveParam.inertiaAccSpeed, ValueChange7);
        Bind("8", moveParam.scaleRange.X, ValueChange8);
        Bind("9", moveParam.scaleRange.Y, ValueChange9);
        Bind("10", moveParam.inertiaStartSpeedRange.Y, ValueChange10);
    }

    public void ValueChange1(string text) => moveParam.scaleDelta = Parse(text);

    public void ValueChange2(string text) => moveParam.scaleSpeed = Parse(text);

    public void ValueChange3(string text) => moveParam.scaleStartParam = Parse(text);

    public void ValueChange4(string text) => moveParam.operateMoveSpeed = Parse(text);

    public void ValueChange4_1(string text) => moveParam.springbackMoveSpeed = Parse(text);

    public void ValueChange5(string text) => moveParam.exceedRangeMoveRate = Parse(text);

    /// <summary>The spare field, for a patch to try a value of its own.</summary>
    public void ValueChange6(string text)
    {
    }

    public void ValueChange7(string text) => moveParam.inertiaAccSpeed = Parse(text);

    /// <summary>
    /// The outer minimum follows 0.1 below the inner one: 0.5 gives 0.4. Without this step it would
    /// stay where it was and could end up inside the new range.
    /// </summary>
    public void ValueChange8(string text)
    {
        moveParam.scaleRange.X = Parse(text);
        moveParam.scaleOuterRange.X = moveParam.scaleRange.X - ScaleSlack;
    }

    /// <summary>
    /// The outer maximum follows 0.1 above the inner one, so 2 gives 2.1.
    /// </summary>
    public void ValueChange9(string text)
    {
        moveParam.scaleRange.Y = Parse(text);
        moveParam.scaleOuterRange.Y = moveParam.scaleRange.Y + ScaleSlack;
    }

    public void ValueChange10(string text) => moveParam.inertiaStartSpeedRange.Y = Parse(text);

    /// <summary>
    /// Reads a point as the decimal sign whatever the machine's language, as Bind writes it. An
    /// emptied field, other text that is no number, NaN and infinity all give 0.
    /// </summary>
    private static float Parse(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value) ? value : 0;

    private void Bind(string number, float? value, Action<string> change)
    {
        var field = panel.Search($"InputField_Value{number}")!.Get<TextInput>()!;
        // The text goes in before the handler is attached, so filling the panel cannot write back
        // to the parameters.
        field.Value = value?.ToString(CultureInfo.InvariantCulture) ?? "";
        field.Changed += change;
    }
}
