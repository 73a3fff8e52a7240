namespace Tessaroon.Client;

/// <summary>What a form says of an alliance, to found it with or to change it to.</summary>
internal sealed record AllianceChoices(
    string Name, string Desc, int Cloth, int Sign, bool NeedsRequest, int Trophies, int Language, string Notice, bool IsWar)
{
    /// <summary>The pickers of a new alliance begin in their middle, so that both arrows are seen to work.</summary>
    private const int FirstOffered = 5;

    private const int UsualCloth = 101, UsualSign = 214;

    private static AllianceModel Model => AllianceModel.Instance;

    public static AllianceChoices Of(AllianceInfo info) => new(
        info.Name, info.Desc, info.IconBgId, info.IconId, info.Type == AllianceType.InviteOnly, info.RequiredTrophies, info.LanguageId,
        info.LeagueNotice, info.IsWar);

    public static AllianceChoices ForNew() => new(
        Name: "",
        Desc: "",
        Cloth: Model.AllianceIconBgList.ElementAtOrDefault(FirstOffered)?.sn ?? UsualCloth,
        Sign: Model.AllianceIconList.ElementAtOrDefault(FirstOffered)?.sn ?? UsualSign,
        NeedsRequest: false,
        Trophies: Model.RequiredMinTrophies,
        Language: ConfAllianceLanguage.array.FirstOrDefault()?.sn ?? 0,
        Notice: "",
        IsWar: true);

    /// <summary>Takes from these only what the player has altered, so that another officer's edit is not undone.</summary>
    public AllianceChoices AlteredSince(AllianceChoices shown, AllianceChoices stored)
    {
        return new(
            Newest(each => each.Name), Newest(each => each.Desc), Newest(each => each.Cloth), Newest(each => each.Sign),
            Newest(each => each.NeedsRequest), Newest(each => each.Trophies), Newest(each => each.Language), Newest(each => each.Notice),
            Newest(each => each.IsWar));

        T Newest<T>(Func<AllianceChoices, T> valueOf) => valueOf(Equals(valueOf(this), valueOf(shown)) ? stored : this);
    }

    public void Found() => Model.CSCreateLeague(Name, Desc, Cloth, Sign, NeedsRequest, Trophies, Language, labels: []);

    public void Save() => Model.CSLeagueChangeSetting(Name, Desc, Cloth, Sign, NeedsRequest, Trophies, Language, Notice, IsWar);
}
