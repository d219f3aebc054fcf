namespace app.gui;

/// <summary>The letters that a name can be put together from without a keyboard, page by page, in the order of the languages.</summary>
static class Letters
{
    const string latin = "ABCDEFGHIJKLMNOPQRSTUVWXYZ'-abcdefghijklmnopqrstuvwxyz.&0123456789";
    const string hiragana = "あいうえおかきくけこさしすせそたちつてとなにぬねのはひふへほまみむめもやゆよらりるれろわをん"
        + "がぎぐげござじずぜぞだぢづでどばびぶべぼぱぴぷぺぽぁぃぅぇぉっゃゅょー";
    const string signs = "一二三大小天地人心日月星光明風雨雪雲山水火木金石土花草林森海江河春夏秋冬東西南北平安和樂喜福美麗秀英傑豪勇剛強志文武德仁義智慧誠真善玉珠寶龍虎鳳鶴晨夜燈影夢芳阿";

    /// <summary>Put together to syllables while one writes.</summary>
    const string jamo = "ㄱㄴㄷㄹㅁㅂㅅㅇㅈㅊㅋㅌㅍㅎㄲㄸㅃㅆㅉㅏㅑㅓㅕㅗㅛㅜㅠㅡㅣㅐㅒㅔㅖㅘㅙㅚㅝㅞㅟㅢ";

    static readonly string katakana = string.Concat(hiragana.Select(static letter => letter == 'ー' ? letter : (char)(letter + 'ア' - 'あ')));

    static readonly string[][] pages = [[hiragana, katakana, latin], [latin], [signs, latin], [jamo, latin]];

    public static string[] of(int language) => (uint)language < pages.Length ? pages[language] : pages[1];
}
