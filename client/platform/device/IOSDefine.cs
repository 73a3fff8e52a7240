/*
 * Grades a device by looking up its model identifier in a table that is built once from short
 * lists of numbers, which Graded joins to the family name.
 */
namespace Tessaroon.Client;

/// <summary>Grades a device by its model identifier.</summary>
public static class IOSDefine
{
    /// <summary>
    /// ToDictionary throws on a repeated key, so a model listed twice makes the first use of this
    /// class fail.
    /// </summary>
    public static IReadOnlyDictionary<string, QualityLv> IosDeviceToQualityLv { get; } = new[]
    {
        Graded(QualityLv.Low, "iPhone", "1,1 1,2 3,1 3,3 4,1 5,1 5,2 5,3 5,4"),
        Graded(QualityLv.Low, "iPad", "1,1 2,1 2,2 2,3 2,4 2,5 2,6 2,7 3,1 3,2 3,3 3,4 3,5 3,6"),
        Graded(QualityLv.Medium, "iPhone", "6,1 6,2"),
        Graded(QualityLv.Medium, "iPad", "4,1 4,2 4,3 4,4 4,5 4,6 4,7 4,8 4,9"),
        Graded(QualityLv.High, "iPhone", "7,1 7,2 8,1 8,2 8,4 9,1 9,2 9,3 9,4 10,1 10,2 10,3 10,4 10,5 10,6"),
        Graded(QualityLv.High, "iPad", "5,1 5,2 5,3 5,4 6,3 6,4 6,7 6,8 6,11 6,12 7,1 7,2 7,3 7,4 7,5 7,6"),
    }.SelectMany(models => models).ToDictionary();

    /// <summary>A model that is not known is newer than the list.</summary>
    public static QualityLv GetDeviceLevel(string model) => IosDeviceToQualityLv.GetValueOrDefault(model, QualityLv.High);

    /// <summary>
    /// "iPhone" with "6,1 6,2" gives iPhone6,1 and iPhone6,2. A double blank in the list would add
    /// the bare family name.
    /// </summary>
    private static IEnumerable<(string, QualityLv)> Graded(QualityLv level, string family, string models) =>
        models.Split(' ').Select(model => (family + model, level));
}
