namespace Tessaroon.Client;

/// <summary>One letter. Its texts come finished from the server and are shown as they are.</summary>
public sealed class EmailData
{
    private const int UpdateMail = 4;

    public string MailId { get; set; } = "";

    /// <summary>Unix milliseconds.</summary>
    public long CreateTime { get; set; }

    /// <summary>When it expires, in Unix milliseconds.</summary>
    public long InvalidTimer { get; set; }

    /// <summary>A <see cref="MailState"/>.</summary>
    public int State { get; set; }

    /// <summary>The client only sends it back with every request about the letter.</summary>
    public int MailType { get; set; }

    public string Title { get; set; } = "";
    public string Content { get; set; } = "";
    public string Url { get; set; } = "";

    /// <summary>Each present is its kind, id and count; a hero adds level and rank, a troop its level.</summary>
    public List<DIntList> Reward { get; set; } = [];

    public string UpdateUrl { get; set; } = "";
    public bool IsGetReward { get; set; }
    public int MailSubType { get; set; }
    public string SenderDesc =>
        sender is null ? GameText.Of("mail_main_panel_desc_003") : GameText.Of("mail_main_panel_desc_006", Markup.Fence(sender));

    /// <summary>It wears a star.</summary>
    public bool IsSpecialEmail { get; set; }

    /// <summary>It opens by itself.</summary>
    public bool IsPopupEmail { get; set; }

    public List<DIntList>? PopupEmailReward { get; set; }

    /// <summary>It announces a new version of the game and says where to get it.</summary>
    public bool OffersUpdate => MailSubType == UpdateMail && UpdateUrl != "";

    private string? sender { get; set; }

    public static EmailData From(DMailMessageInfo info)
    {
        var mail = new EmailData();
        mail.InitData(info);
        return mail;
    }

    public void InitData(DMailMessageInfo info)
    {
        MailId = info.mailId ?? "";
        CreateTime = (long)info.createTime;
        InvalidTimer = (long)info.invalidTimer;
        State = (int)info.state;
        MailType = (int)info.mailType;
        IsGetReward = info.reward;
        MailSubType = (int)info.mailSubType;

        var content = info.content ?? new();
        Title = content.title ?? "";
        Content = content.content ?? "";
        Url = content.url ?? "";
        Reward = content.reward;
        UpdateUrl = content.updateUrl ?? "";
        sender = string.IsNullOrEmpty(content.sender) ? null : content.sender;
        IsPopupEmail = content.langType == MailMark.PopUp;
        IsSpecialEmail = IsPopupEmail || content.langType == MailMark.Special;
        PopupEmailReward = IsPopupEmail ? content.askReward : null;
    }
}
