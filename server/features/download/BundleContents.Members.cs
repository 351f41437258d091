/*
 * Builds the pieces that show members: portraits, name plates, avatar heads, faces for talks, and
 * costumes with their icons. BundleContents.All runs Member and Costume once for each row, and
 * Speaker for each story with the master data. Member and Speaker share the list of faces, so a
 * face's place in it decides both the number in an asset's name and the picture that a story
 * shows.
 */
using Duzoru.Data.Mst;
using Engine;

namespace Server.Download;

// The members: their portraits, their faces in talks, and their costumes.
static partial class BundleContents
{
    static IEnumerable<Piece> Member(QiraMemberMstRecord row)
    {
        // Two keys are in play: most asset names carry the row's resource name, while the pictures
        // go by the member's id.
        var (bundle, id) = ($"Common/{row.assetBundleName}", row.qiraMemberMstId);
        yield return new(bundle, $"QiraMemberS{row.resourceName}", $"member/face/{id}");
        yield return new(bundle, $"QiraMemberL{row.resourceName}", $"member/{id}");
        yield return new(bundle, $"QiraMemberL{row.resourceName}Mask", $"member/outline/{id}");
        var plate = new PictureRecipe($"member/plate/{id}", null, ("name", row.name!), ("roman", row.romanizationName!));
        yield return new(bundle, $"QiraMemberName{row.resourceName}", plate);
        yield return new(bundle, $"BbsIcon{row.resourceName}", $"member/face/{id}", new(120, 120));
        yield return new(bundle, $"AvatarHead{id:D3}", $"avatar/head/{id}");
        // Faces are numbered from 1, as Speaker's emotionType is: member 7's "talk" becomes
        // QiraMemberEmotion007002 with the picture member/7/talk.
        foreach (var (face, i) in faces.Select((face, i) => (face, i + 1)))
        {
            yield return new($"Common/qiramemberemotion{id:D3}", $"QiraMemberEmotion{id:D3}{i:D3}", $"member/{id}/{face}");
            yield return new($"Common/qiramemberemotion{id:D3}", $"QiraMemberEmotion{id:D3}{i:D3}Mask", White);
        }
    }

    /// A member in the clothes of a story: "story_yukata" is the costume "yukata". The favourite may be any of them.
    static IEnumerable<Piece> Speaker(QuestStoryMstRecord row, Master master) =>
        from member in master.Rows<QiraMemberMstRecord>()
        let id = member.qiraMemberMstId
        where !string.IsNullOrEmpty(row.memberResourceName) && (row.characterType == FavoriteMember || row.qiraMemberMstId == id)
        let bundle = $"Common/{row.memberAssetBundleName}_{id:D3}"
        let asset = $"{row.memberResourceName}{id:D3}{row.emotionType:D3}"
        let picture = $"member/{id}/{faces[row.emotionType - 1]}/{row.memberResourceName!.Split('_')[^1]}"
        from piece in new Piece[] { new(bundle, asset, picture), new(bundle, asset + "Mask", White) }
        select piece;

    static IEnumerable<Piece> Costume(CostumeMstRecord row)
    {
        var bundle = $"Common/{row.assetBundleName}";
        yield return new(bundle, $"CostumeIcon{row.resourceName}", NameOf(row.resourceName), new(256, 336));
        // Reward icons lie in one bundle for all costumes, so the costume's id tells them apart
        // instead of its resource name.
        yield return new("Common/costumerewardicon001", $"CostumeRewardIcon{row.costumeMstId:D3}", NameOf(row.resourceName), new(256, 336));
        // "avatar_body_rowan_left_" and a skin: the picture avatar/body/rowan/2/left
        foreach (var side in new[] { row.leftResourceName!, row.rightResourceName! })
        {
            // The underscore at the end only adds an empty fifth word, which goes unused. A name
            // of fewer than four words would throw here.
            var words = side.Split('_');
            // The asset keeps the full side name and gets two digits, so skin 2 of the example is
            // avatar_body_rowan_left_02.
            for (var skin = 1; skin <= 4; skin++) yield return new(bundle, $"{side}{skin:D2}", $"avatar/body/{words[2]}/{skin}/{words[3]}");
        }
    }
}
