namespace Tessaroon.Rules;

/// <summary>Draws one of several things, each as often as its weight says.</summary>
public static class WeightedDraw
{
    public static T Draw<T>(this Random dice, IReadOnlyList<T> choices, Func<T, int> weightOf)
    {
        var lot = dice.Next(choices.Sum(weightOf));
        var drawn = 0;
        while (lot >= weightOf(choices[drawn]))
        {
            lot -= weightOf(choices[drawn]);
            drawn++;
        }

        return choices[drawn];
    }
}
