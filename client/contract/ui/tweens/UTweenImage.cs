/*
 * Writes each tweened value into the fill amount of an image.
 */
namespace Tessaroon.Client;

/// <summary>Fills or empties an image.</summary>
public sealed class UTweenImage : UTweenAmount
{
    public Image? image;

    public UTweenImage() => (from, to) = (1, 1);

    /// <summary>
    /// The image found on the target is kept; without one nothing happens.
    /// </summary>
    public void SetValue(float amount) => (image ??= Target.SceneObject.Get<Image>())?.FillAmount = amount;

    protected override void Apply(float value) => SetValue(value);
}
