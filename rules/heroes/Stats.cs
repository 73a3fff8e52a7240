namespace Tessaroon.Rules;

/// <summary>One number each for attack, defence and health.</summary>
public readonly record struct Stats(int Attack = 0, int Defence = 0, int Health = 0)
{
    public static Stats operator +(Stats a, Stats b) => new(a.Attack + b.Attack, a.Defence + b.Defence, a.Health + b.Health);

    public static Stats operator -(Stats a, Stats b) => new(a.Attack - b.Attack, a.Defence - b.Defence, a.Health - b.Health);

    /// <summary>So many hundredths of each number, cut.</summary>
    public Stats Share(Stats percent) => new(Attack * percent.Attack / 100, Defence * percent.Defence / 100, Health * percent.Health / 100);

    public Stats Share(int percent) => Share(new Stats(percent, percent, percent));
}
