namespace Tessaroon.Client;

/// <summary>The mailbox by mail id. Every change sets the badge and tells an open list.</summary>
public sealed partial class EmailModel : DataDictionary<string, EmailData>
{
    private List<EmailData> _allEmailDataBySort = [];
    private uint? lastPage;

    /// <summary>Runs after every change.</summary>
    public Action? UpDateData { get; set; }

    public static EmailModel Instance => Singleton<EmailModel>.Instance;

    /// <summary>The letters at the time of the last count.</summary>
    public EmailData[] totalEmailDatas { get; private set; } = [];

    public bool isGet { get; private set; }

    /// <summary>The list of the operator's letters has come.</summary>
    public bool IsGet { get; set; }

    public int GetAllUnReadMail()
    {
        totalEmailDatas = All;
        return totalEmailDatas.Count(mail => mail.State == (int)MailState.Unread);
    }

    /// <summary>Replaces all letters.</summary>
    public void LoadMails(List<DMailMessageInfo> infos)
    {
        Load([], []);
        AddMails(infos);
    }

    /// <summary>A page that follows the latest one adds to it; any other begins the mailbox anew.</summary>
    public void LoadPage(uint page, List<DMailMessageInfo> infos)
    {
        if (page > lastPage) AddMails(infos);
        else LoadMails(infos);
        lastPage = page;
    }

    /// <summary>A letter that is here already stays as it is.</summary>
    public void AddMails(List<DMailMessageInfo> infos)
    {
        if (!IsInit) Load([], []);
        foreach (var mail in infos.Select(EmailData.From)) Add(mail.MailId, mail);
        SortEmailData();
        Announce();
    }

    public void SortEmailData()
    {
        _allEmailDataBySort = IsInit ? [.. GetAllValues().OrderBy(mail => mail.CreateTime)] : [];
        CheckEmailPopup();
    }

    public void CheckEmailPopup()
    {
        var queue = MessageQueueManager.Instance;
        if (!queue.IsContainKey(MessageQueueType.PopupEmail) && GetPopupEmail() is { } mail)
        {
            queue.AddMessage(MessageQueueType.PopupEmail, true, mail);
        }
    }

    public EmailData? GetPopupEmail() => _allEmailDataBySort.Find(mail => mail is { State: (int)MailState.Unread, IsPopupEmail: true });

    public void CSModifyMailStateMessage(int mailtype, string mailid, int state)
    {
        Net.Send(new CSModifyMailStateMessage { mailType = mailtype, mailId = mailid, state = state }, true);
        if ((MailState)state is MailState.Read or MailState.Deleted) DataCollectionManager.Instance.EmailDataCollection(state, mailid);
    }

    public void SCModifyMailStateMessage(SCModifyMailStateMessage message)
    {
        if (message.resultCode == (int)SocialResult.Done) Apply(message.mailId, message.state, message.reward);
    }

    public void CSReceivingAwardsMessage(int mailType, string mailID) =>
        Net.Send(new CSReceivingAwardsMessage { mailType = mailType, mailId = mailID }, true);

    public void SCReceivingAwardsMessage(SCReceivingAwardsMessage message)
    {
        if (message.resultCode != (int)SocialResult.Done) return;

        TipManager.Instance.ShowErrorTip("mail_main_panel_desc_004");
        Apply(message.mailId, message.state, message.reward);
    }

    public override void OnSessionEnded()
    {
        base.OnSessionEnded();
        _allEmailDataBySort = [];
        totalEmailDatas = [];
        lastPage = null;
        isGet = false;
        IsGet = false;
    }

    private void Apply(string? mailId, int state, bool isClaimed)
    {
        if (!IsInit || GetDataByKey(mailId ?? "") is not { } mail) return;

        // The record is changed in its place, so letters of the same moment keep their order in the list.
        mail.State = state;
        mail.IsGetReward = isClaimed;
        if (state == (int)MailState.Deleted) Remove(mail.MailId);
        CheckEmailPopup();
        Announce();
    }

    private void Announce()
    {
        RedDotManager.Instance.SetPoint(RedDotType.Email, GetAllUnReadMail());
        EventHelper.Do(UpDateData);
    }
}
