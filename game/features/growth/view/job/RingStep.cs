using Duzoru.View.Card;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.Job;

/// <summary>What a ring teaches at one level: an art, or more HP, attack or defence.</summary>
public abstract class RingStep : Component
{
    [Authored] protected Text detailText = null!;
    [Authored] protected Node frameImage = null!, lockImage = null!;

    [Authored, ForEach(typeof(ArtBonusType))] ViewChanger typeParts = null!;

    [Authored] Text jobStatusLevelValueText = null!;
    [Authored] ShowArtDetailPopupButton artDetailButton = null!;

    public void SetId(int artMstId) => artDetailButton.SetId(artMstId);
    public void SetArtDetailButton(bool visible) => artDetailButton.Node.Active = visible;
    public void SetJobStatusLevelValueText(int level) => jobStatusLevelValueText.Content = $"Lv.{level.Grouped()}";

    public void SetJobTypeImage(int type)
    {
        if (Enum.IsDefined((ArtBonusType)type)) typeParts.Current = type;
        else Log.Error(Labels.NoSuchKind);
    }

    /// <summary>A new row like this one, with what both kinds of rows tell.</summary>
    internal T Add<T>(Node list, int artMstId, int type, int level) where T : RingStep
    {
        var row = Node.Copy(list).Get<T>()!;
        row.SetId(artMstId);
        row.SetArtDetailButton(type == (int)ArtBonusType.Null);
        row.SetJobStatusLevelValueText(level);
        return row;
    }
}

/// <summary>A step in the details of any ring, by its name.</summary>
public sealed class JobBonusDetail : RingStep
{
    public void SetIsAcquired(bool isAcquired) => lockImage.Active = !isAcquired;
    public void SetIsNext(bool isNext) => frameImage.Active = isNext;
    public void SetJobStatusDetailValueText(string? text) => Labels.Write(detailText, text, Labels.NoName);
}
