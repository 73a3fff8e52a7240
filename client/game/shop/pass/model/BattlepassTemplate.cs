namespace Tessaroon.Client;

/// <summary>The texts of a season.</summary>
public sealed class BattlepassTemplate
{
    public string? Name, SubName, Icon;

    public void Reset() => Name = SubName = Icon = "";

    public void SetBattlepassTemplate(DActivityBattlepassTemplateConf? conf)
    {
        Reset();
        if (conf is null) return;
        Name = conf.name;
        SubName = conf.subname;
        Icon = conf.icon;
    }
}
